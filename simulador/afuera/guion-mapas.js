// The script of the simulated maps server: a grid in place of streets, with markers and windows.
// It takes and gives the shapes of the real one, as far as the app uses them, and no others.
/* global document, Event, EventTarget, setTimeout, window */
(() => {
  // Object.assign runs the element's own setters, so one object can set className, textContent and
  // even the onclick handler.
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

  // Coordinates come out through calls, lat() and lng(), while the map and the markers take plain
  // numbers. What getCenter returns therefore fails esLiteral, since its lat is a function, and
  // can't be handed straight back to setCenter.
  class LatLng {
    constructor({ lat, lng }) {
      Object.assign(this, { lat: () => lat, lng: () => lng });
    }
  }

  class Size {
    constructor(width, height) {
      Object.assign(this, { width, height });
    }
  }

  class Point {
    constructor(x, y) {
      Object.assign(this, { x, y });
    }
  }

  const Animation = { BOUNCE: 1, DROP: 2 };
  const ControlPosition = { LEFT_TOP: 5 };
  // The map's constructor reads this when a map is made, so iniciarMapasSimulados has to set it
  // before anybody gets at the maps.
  let llaveBuena = true;

  function exigir(condicion, que) {
    if (!condicion) throw new TypeError(`InvalidValueError: ${que}`);
  }

  // Number.isFinite doesn't convert, so a coordinate given as text such as "6.24" is refused, as
  // are NaN and a missing point.
  const esLiteral = (punto) => Number.isFinite(punto?.lat) && Number.isFinite(punto?.lng);

  class Mapa {
    /** What stands on the map, and where. */
    lugares = new Map();

    constructor(area, { center, zoom }) {
      Object.assign(this, { area, center, zoom, eventos: new EventTarget() });
      area.classList.add('mapa-web');
      area.addEventListener('pointerdown', (evento) => this.arrastrar(evento));
      this.botonDeZoom('Acercar', '+', 1, '12px');
      this.botonDeZoom('Alejar', '−', -1, '64px');
      // This draws for the first time, so area, zoom and lugares must already be there. It also
      // checks the center, which was stored unchecked a few lines above.
      this.setCenter(center);
      // A wrong key doesn't stop the map from being drawn; the page hears of it 200 ms later, if
      // it has defined gm_authFailure by then.
      if (!llaveBuena) setTimeout(() => window.gm_authFailure?.(), 200);
    }

    getCenter() {
      return new LatLng(this.center);
    }

    /**
     * The check comes before the change, so a bad center throws and leaves the map where it was.
     * The object is kept as it is given, and arrastrar relies on that to notice a move.
     */
    setCenter(center) {
      exigir(esLiteral(center), 'center');
      this.center = center;
      this.dibujar();
    }

    /**
     * The zoom stays between 3 and 20: pressing "+" at 20 asks for 21, gets 20 and only redraws.
     */
    setZoom(zoom) {
      this.zoom = Math.min(Math.max(zoom, 3), 20);
      this.dibujar();
    }

    /**
     * The listener is called with no event, so it has to ask the map itself for whatever it needs,
     * such as getCenter.
     */
    addListener(evento, escuchar) {
      this.eventos.addEventListener(evento, () => escuchar());
    }

    /**
     * The 360 degrees take 256 pixels at zoom 0 and twice as many at each further step: at zoom 3
     * that is 2048 / 360, about 5.7 pixels a degree. Latitude uses the same scale, so the grid is
     * flat, with no projection.
     */
    get pixelesPorGrado() {
      return (256 * 2 ** this.zoom) / 360;
    }

    /**
     * Putting an element that already stands here moves it: its place is overwritten, and append
     * doesn't duplicate a node.
     */
    poner(elemento, lugar) {
      this.lugares.set(elemento, lugar);
      this.area.append(elemento);
      this.dibujar();
    }

    quitar(elemento) {
      this.lugares.delete(elemento);
      elemento.remove();
    }

    /**
     * Everything is placed by its distance from the middle of the area. Screen heights grow
     * downwards, so latitude is subtracted the other way round: at zoom 15, with about 23,302
     * pixels a degree, a place 0.002 degrees north stands some 47 pixels above the middle. The
     * remainder by 64 matches the grid's background-size, so the streets seem to move along with
     * the markers. Zoom and center are also written to the element's data attributes, where they
     * can be read from outside.
     */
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
      // Markers, windows and zoom buttons lie inside the area and their presses bubble up to it;
      // those must not begin a drag.
      if (inicio.target !== this.area) return;
      // Each move is measured from this starting center and the first press, not from the previous
      // move, so nothing adds up along the way. Dragging to the right takes the center west, and
      // dragging down takes it north.
      const desde = this.center;
      this.area.setPointerCapture(inicio.pointerId);
      this.area.onpointermove = ({ clientX, clientY }) =>
        this.setCenter({
          lat: desde.lat + (clientY - inicio.clientY) / this.pixelesPorGrado,
          lng: desde.lng - (clientX - inicio.clientX) / this.pixelesPorGrado,
        });
      // Capture is lost on release and on cancellation alike, so both end the drag. Each move
      // stores a new center object, hence comparing identities is enough: a tap without movement
      // leaves the same object and sends no "dragend".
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
    constructor({ map, position, icon, title = '', zIndex = '', animation }) {
      const { url = '', scaledSize = new Size(26, 37), anchor } = icon ?? {};
      exigir(esLiteral(position), 'position');
      exigir(scaledSize instanceof Size, 'scaledSize');
      exigir(!anchor || anchor instanceof Point, 'anchor');
      exigir(!animation || Object.values(Animation).includes(animation), 'animation');
      const { width: ancho, height: alto } = scaledSize;
      // Without an anchor the icon stands on the middle of its lower edge: 26 by 37 pixels give
      // the point (13, 37), and the button is shifted by -13 and -37 so that its tip touches the
      // position.
      const { x, y } = anchor ?? new Point(ancho / 2, alto);
      Object.assign(this, {
        map,
        position,
        boton: crear('button', { className: 'marcador', title }),
      });
      Object.assign(this.boton.style, {
        width: `${ancho}px`,
        height: `${alto}px`,
        translate: `${-x}px ${-y}px`,
        backgroundImage: `url("${url}")`,
        zIndex,
      });
      map.poner(this.boton, position);
    }

    /**
     * Any argument is ignored: every call takes the marker off its map, as setMap(null) would.
     */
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

    /**
     * The anchor's position is read once, here. From then on the window is one more element in the
     * map's lugares and moves with each redraw; the style sheet lifts it above the marker.
     */
    open({ map, anchor }) {
      this.map = map;
      map.poner(this.marco, anchor.position);
    }

    /**
     * Closing a window that was never opened does nothing, and closing it twice is harmless, since
     * quitar accepts an element that is already gone.
     */
    close() {
      this.map?.quitar(this.marco);
    }
  }

  /** Wherever it is asked, it knows two cash machines and nothing else. */
  class Place {
    static async searchByText({ textQuery, locationBias: { center, radius }, fields }) {
      exigir(textQuery && esLiteral(center) && Number.isFinite(radius), 'request');
      // Any text containing "cajero", in upper or lower case, finds both machines; any other finds
      // an empty list rather than an error. They stand at fixed distances from the requested
      // center, both 0.002 degrees north, the first to the west and the second to the east. The
      // radius is checked but doesn't limit them.
      const nombres = /cajero/i.test(textQuery)
        ? ['Cajero del parque', 'Cajero de la avenida']
        : [];
      const places = nombres.map((displayName, numero) => {
        const lugar = {
          id: `cajero-${numero}`,
          displayName,
          location: new LatLng({
            lat: center.lat + 0.002,
            lng: center.lng + (numero ? 0.003 : -0.002),
          }),
          svgIconMaskURI: 'assets/icon/oficina.png',
        };
        // A place has only the members that were asked for.
        return Object.fromEntries(fields.map((campo) => [campo, lugar[campo]]));
      });
      return { places };
    }
  }

  const maps = {
    Map: Mapa,
    Marker: Marcador,
    InfoWindow: Ventana,
    places: { Place },
    Animation,
    ControlPosition,
    Point,
    Size,
  };
  window.google = { maps };

  /** The server adds a call of this, with what the script's address has asked for. */
  window.iniciarMapasSimulados = (pedido) => {
    // The parentheses are needed: a statement that begins with a brace would be read as a block,
    // not as an assignment.
    ({ llaveBuena } = pedido);
    delete window.google;
    // As the real one, it is of no use until some time after it has loaded.
    setTimeout(() => {
      // Only the exact text "places" brings the places library; a list of several libraries leaves
      // it undefined.
      window.google = {
        maps: pedido.libraries === 'places' ? maps : { ...maps, places: undefined },
      };
      // The callback is looked up by name on window once google is back; with no such function
      // nothing is called.
      window[pedido.callback]?.();
    }, 50);
  };
})();
