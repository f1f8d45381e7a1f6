// Plays the JavaScript library of the map for phones without Google's services: a plain ground instead of streets.
window.HWMapJsSDK = {
  HWMap: class {
    constructor(element, { center, zoom }) {
      Object.assign(element.style, { position: 'relative', overflow: 'hidden', background: '#e4ebef' });
      // Of a world that is 256 points wide at zoom 0.
      const degree = (256 * 2 ** zoom) / 360;
      const shrink = Math.cos((center.lat * Math.PI) / 180);
      this.element = element;
      this.place = ({ lat, lng }) => [(lng - center.lng) * degree, ((center.lat - lat) * degree) / shrink];
    }
  },
  HWMarker: class {
    constructor({ map, position, icon }) {
      const [x, y] = map.place(position);
      const picture = new Image();
      picture.src = icon.url;
      picture.alt = `${position.lat}, ${position.lng}`;
      picture.style.cssText = `position: absolute; left: calc(50% + ${x}px); top: calc(50% + ${y}px); translate: -50% -50%`;
      map.element.append(picture);
    }
  },
};
