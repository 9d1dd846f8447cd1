// The script of the simulated maps server: a grid in place of streets, with markers and windows.
// What the app expects of it stands in src/app/plataforma/guion-mapas.ts.
/* global document, Event, EventTarget, setTimeout, window */
(() => {
  const crear = (etiqueta, propiedades) =>
    Object.assign(document.createElement(etiqueta), propiedades);

  document.head.append(
    crear('style', {
      textContent: `
        .mapa-web { overflow: hidden; touch-action: none; user-select: none; background: #eef1ea;
          background-image: linear-gradient(#fff 5px, transparent 0), linear-gradient(90deg, #fff 5px, transparent 0);
          background-size: 64px 64px }
        .mapa-web .marcador { position: absolute; padding: 0; background: center / contain no-repeat }
        .mapa-web .ventana { position: absolute; z-index: 1000000; width: 230px; padding: 12px 32px 12px 12px;
          translate: -50% calc(-100% - 44px); border-radius: 12px; background: #fff;
          box-shadow: 0 2px 8px #0005; font-size: 14px }
        .mapa-web .ventana :is(h1, h3, h4) { margin: 0 0 4px; font-size: 15px; font-weight: 700 }
        .mapa-web .cerrar { position: absolute; top: 0; right: 0; width: 36px; height: 36px; background: none; font-size: 20px }
        .mapa-web .zoom { position: absolute; z-index: 1000001; left: 12px; width: 44px; height: 44px;
          border-radius: 8px; background: #fff; box-shadow: 0 1px 4px #0005; font-size: 22px }`,
    }),
  );

  class Mapa {
    /** What stands on the map, and where. */
    lugares = new Map();

    constructor(area, { center, zoom }) {
      Object.assign(this, { area, center, zoom, eventos: new EventTarget() });
      area.classList.add('mapa-web');
      area.addEventListener('pointerdown', (evento) => this.arrastrar(evento));
      this.botonDeZoom('Acercar', '+', 1, '12px');
      this.botonDeZoom('Alejar', '−', -1, '64px');
      this.dibujar();
    }

    getCenter() {
      return this.center;
    }

    setCenter(center) {
      this.center = center;
      this.dibujar();
    }

    setZoom(zoom) {
      this.zoom = Math.min(Math.max(zoom, 3), 20);
      this.dibujar();
    }

    addListener(evento, escuchar) {
      this.eventos.addEventListener(evento, () => escuchar());
    }

    get pixelesPorGrado() {
      return (256 * 2 ** this.zoom) / 360;
    }

    poner(elemento, lugar) {
      this.lugares.set(elemento, lugar);
      this.area.append(elemento);
      this.dibujar();
    }

    quitar(elemento) {
      this.lugares.delete(elemento);
      elemento.remove();
    }

    dibujar() {
      const { area, center, pixelesPorGrado: escala } = this;
      area.dataset.zoom = this.zoom;
      area.dataset.centro = `${center.lat.toFixed(4)},${center.lng.toFixed(4)}`;
      area.style.backgroundPosition = `${(-center.lng * escala) % 64}px ${(center.lat * escala) % 64}px`;
      for (const [{ style }, { lat, lng }] of this.lugares) {
        style.left = `calc(50% + ${(lng - center.lng) * escala}px)`;
        style.top = `calc(50% + ${(center.lat - lat) * escala}px)`;
      }
    }

    arrastrar(inicio) {
      if (inicio.target !== this.area) return;
      const desde = this.center;
      this.area.setPointerCapture(inicio.pointerId);
      this.area.onpointermove = ({ clientX, clientY }) =>
        this.setCenter({
          lat: desde.lat + (clientY - inicio.clientY) / this.pixelesPorGrado,
          lng: desde.lng - (clientX - inicio.clientX) / this.pixelesPorGrado,
        });
      this.area.onlostpointercapture = () => {
        this.area.onpointermove = null;
        if (this.center !== desde) this.eventos.dispatchEvent(new Event('dragend'));
      };
    }

    botonDeZoom(title, textContent, paso, top) {
      const onclick = () => this.setZoom(this.zoom + paso);
      const boton = crear('button', { className: 'zoom', title, textContent, onclick });
      boton.style.top = top;
      this.area.append(boton);
    }
  }

  class Marcador {
    constructor({ map, position, icon, title = '', zIndex = '' }) {
      const [ancho, alto] = icon.scaledSize;
      const [x, y] = icon.anchor ?? [ancho / 2, alto];
      Object.assign(this, {
        map,
        position,
        boton: crear('button', { className: 'marcador', title }),
      });
      Object.assign(this.boton.style, {
        width: `${ancho}px`,
        height: `${alto}px`,
        translate: `${-x}px ${-y}px`,
        backgroundImage: `url("${icon.url}")`,
        zIndex,
      });
      map.poner(this.boton, position);
    }

    setMap() {
      this.map.quitar(this.boton);
    }

    addListener(evento, escuchar) {
      this.boton.addEventListener(evento, () => escuchar());
    }
  }

  class Ventana {
    marco = crear('div', { className: 'ventana' });
    contenido = crear('div', { className: 'contenido' });

    constructor() {
      const onclick = () => this.close();
      const cerrar = crear('button', {
        className: 'cerrar',
        title: 'Cerrar',
        textContent: '×',
        onclick,
      });
      this.marco.append(this.contenido, cerrar);
    }

    setContent(contenido) {
      this.contenido.replaceChildren(contenido);
    }

    open(map, { position }) {
      this.map = map;
      map.poner(this.marco, position);
    }

    close() {
      this.map?.quitar(this.marco);
    }
  }

  /** Wherever it is asked, it knows two cash machines and nothing else. */
  class Lugares {
    textSearch({ location: { lat, lng }, query }, responder) {
      if (!/cajero/i.test(query)) return void setTimeout(responder, 0, null, 'ZERO_RESULTS');
      const cajeros = ['Cajero del parque', 'Cajero de la avenida'].map((name, numero) => ({
        placeId: `cajero-${numero}`,
        name,
        location: { lat: lat + 0.002, lng: lng + (numero ? 0.003 : -0.002) },
        icon: 'assets/icon/oficina.png',
      }));
      setTimeout(responder, 0, cajeros, 'OK');
    }
  }

  window.mapasWeb = { Map: Mapa, Marker: Marcador, InfoWindow: Ventana, PlacesService: Lugares };
})();
