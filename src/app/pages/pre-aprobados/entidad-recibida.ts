import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';

/** Who offers the credit, as the announcement has named them. */
export const entidadRecibida = (): string | undefined =>
  inject(ActivatedRoute).snapshot.queryParamMap.get('entidadId') || undefined;
