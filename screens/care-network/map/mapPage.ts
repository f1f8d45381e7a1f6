/*
 * Builds the HTML page that shows one position on a web map. The page defines `showMap` and then
 * loads the map library, which calls that function by the name given in its URL.
 */
import { colores } from '@/app/ui';
import { settings } from '@/core/environment';
import { withQuery } from '@/core/requests';
import { parameter } from '@/core/store';
import type { MapPoint } from '@/platform/map';

/**
 * The radius of 8.5 plus half the stroke, 1.5, makes 10, so the circle just fits the box of 20.
 */
const dot = `<svg xmlns="http://www.w3.org/2000/svg" width="20" height="20"><circle cx="10" cy="10" r="8.5" fill="${colores.coloresPrimarios.azulArvelia3}" stroke="#fff" stroke-width="3"/></svg>`;

export function mapPage({ latitude, longitude }: MapPoint): string {
  // The callback name has to match the function in the page, or the map never appears.
  const library = withQuery(settings.HUAWEI_MAPS_URL, { callback: 'showMap', key: parameter('HUAWEI_MAPS_API_KEY') });
  // The dot is percent-encoded because a raw `#` in its colours would end the data URL.
  return `<!DOCTYPE html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, #map { height: 100%; margin: 0 }</style>
<div id="map"></div>
<script>
function showMap() {
  const position = { lat: ${latitude}, lng: ${longitude} };
  const view = { center: position, zoom: 15, logoPosition: 'TOP_LEFT' };
  const map = new HWMapJsSDK.HWMap(document.getElementById('map'), view);
  const url = 'data:image/svg+xml,${encodeURIComponent(dot)}';
  new HWMapJsSDK.HWMarker({ map, position, icon: { url, anchor: [0.5, 0.5], anchorUnit: 'fraction' } });
}
</script>
<script async src="${library}"></script>
</html>`;
}
