import { Injectable } from '@angular/core';

/** Where the main pictures of the signed-out screens are. */
@Injectable({ providedIn: 'root' })
export class ImagenLoginService {
  getImagen(): string {
    return '/assets/img/login/login.png';
  }

  getImgRecuperarClave(): string {
    return '/assets/img/login/recuperarClave.png';
  }

  getImgOTP(): string {
    return '/assets/img/login/imgOTP.png';
  }

  /** No screen calls it. */
  getImgHome(): string {
    return '/assets/img/login/imgHome.png';
  }
}
