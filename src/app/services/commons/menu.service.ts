import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ItemMenu } from '@app/models/menu.model';

/**
 * The menu for visitors that ships with the app. Nothing calls it: `MenuPublico` has its own
 * entries.
 */
@Injectable({ providedIn: 'root' })
export class MenuService {
  private readonly http = inject(HttpClient);

  getMenuOffline(): Observable<ItemMenu[]> {
    return this.http.get<ItemMenu[]>('assets/data/menu.json');
  }
}
