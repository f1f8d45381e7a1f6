import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';

import type { MapViewProps, MapPoint } from './map';

interface Size {
  width: number;
  height: number;
}

/** What of the world is drawn; `scale` is the length of a degree of latitude. */
interface Ground extends Size {
  center: MapPoint;
  scale: number;
}

/** How long a degree of longitude is beside one of latitude. */
const shrinkAt = ({ latitude }: MapPoint) => Math.cos((latitude * Math.PI) / 180);

/** As large as all places fit, with the margins of a map on a phone. */
function groundAround(places: MapPoint[], { width, height }: Size, window: Size): Ground {
  const latitudes = places.map(({ latitude }) => latitude);
  const longitudes = places.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  const center = { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  const scale = Math.min(
    (height - window.height / 10) / (north - south),
    (width - window.width / 10) / ((east - west) * shrinkAt(center)),
  );
  return { width, height, center, scale };
}

const pointOn = ({ width, height, center, scale }: Ground, { latitude, longitude }: MapPoint) => ({
  x: width / 2 + (longitude - center.longitude) * shrinkAt(center) * scale,
  y: height / 2 - (latitude - center.latitude) * scale,
});

/** Markers and way in their true places, on a plain ground. */
export function MapView({ center, latitudeDelta, markers, line = [], fitToPoints, topPadding }: MapViewProps) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const ground = fitToPoints
    ? groundAround(fitToPoints, size, window)
    : { ...size, center, scale: size.height / latitudeDelta };
  const points = line.map((place) => pointOn(ground, place)).map(({ x, y }) => `${x},${y}`);

  return (
    <View role="group" aria-label="Mapa" style={[styles.map, { paddingTop: topPadding }]}>
      <View style={styles.free} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        <Svg style={styles.line}>
          <Polyline points={points.join(' ')} fill="none" stroke="#03a9f4" strokeWidth={4} />
        </Svg>
        {markers.map(({ place, name, picture, height }) => {
          const { x, y } = pointOn(ground, place);
          const foot = height ? '-100%' : '-50%';
          return (
            <View
              key={name}
              role="img"
              aria-label={name}
              style={[styles.marker, { left: x, top: y, transform: [{ translateX: '-50%' }, { translateY: foot }] }]}
            >
              {picture}
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#e4ebef' },
  free: { flex: 1 },
  line: { ...StyleSheet.absoluteFill, overflow: 'visible' },
  marker: { position: 'absolute' },
});
