// Stands in for the map library of phones without Google's services. Draws a plain background instead of streets.
window.HWMapJsSDK = {
  HWMap: class {
    constructor(element, { center, zoom }) {
      Object.assign(element.style, { position: 'relative', overflow: 'hidden', background: '#e4ebef' });
      // At zoom 0, the whole world is 256 px wide.
      const pixelsPerDegree = (256 * 2 ** zoom) / 360;
      const latitudeScale = Math.cos((center.lat * Math.PI) / 180);
      this.element = element;
      this.place = ({ lat, lng }) => [
        (lng - center.lng) * pixelsPerDegree,
        ((center.lat - lat) * pixelsPerDegree) / latitudeScale,
      ];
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
