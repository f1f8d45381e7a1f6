/*
 * Draws the markers and the route on a plain background. The measured size and the props give a
 * visible area, with a centre and a scale, and `pointOn` turns each coordinate into a screen
 * position within it. The route and the markers share that area, so they stay aligned when the
 * size changes.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';

import type { MapViewProps, MapPoint } from './map';

interface Size {
  width: number;
  height: number;
}

/** `scale` is the length of a degree of latitude on the screen. */
interface VisibleArea extends Size {
  center: MapPoint;
  scale: number;
}

/** The length of a degree of longitude, relative to a degree of latitude. */
const longitudeScaleAt = ({ latitude }: MapPoint) => Math.cos((latitude * Math.PI) / 180);

/** The margins are the same as on a phone. */
function areaAround(places: MapPoint[], { width, height }: Size, window: Size): VisibleArea {
  const latitudes = places.map(({ latitude }) => latitude);
  const longitudes = places.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  const center = { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  // The smaller scale lets both directions fit. With a height of 700, a window height of 800 and
  // places 0.1 degrees apart from south to north, the first value is (700 - 80) / 0.1 = 6200. If
  // all places share a latitude, it is infinite and the width decides.
  const scale = Math.min(
    (height - window.height / 10) / (north - south),
    (width - window.width / 10) / ((east - west) * longitudeScaleAt(center)),
  );
  return { width, height, center, scale };
}

/**
 * Latitude grows to the north but y grows downwards, hence the minus. At a height of 700 and a
 * scale of 6200, a place 0.05 degrees north of the centre gets y = 350 - 310 = 40.
 */
const pointOn = ({ width, height, center, scale }: VisibleArea, { latitude, longitude }: MapPoint) => ({
  x: width / 2 + (longitude - center.longitude) * longitudeScaleAt(center) * scale,
  y: height / 2 - (latitude - center.latitude) * scale,
});

/** Shows the markers and the route in their correct positions, but without a real map. */
export function MapView({ center, latitudeDelta, markers, line = [], fitToPoints, topPadding }: MapViewProps) {
  const window = useWindowDimensions();
  // Zero until the first layout, which then renders everything again in its real position. It is
  // the size of the area below `topPadding`, so the centre lies in the middle of the uncovered
  // part.
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const area = fitToPoints
    ? areaAround(fitToPoints, size, window)
    : { ...size, center, scale: size.height / latitudeDelta };
  const points = line.map((place) => pointOn(area, place)).map(({ x, y }) => `${x},${y}`);

  return (
    <View role="group" aria-label="Mapa" style={[styles.map, { paddingTop: topPadding }]}>
      <View style={styles.free} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        <Svg style={styles.line}>
          <Polyline points={points.join(' ')} fill="none" stroke="#03a9f4" strokeWidth={4} />
        </Svg>
        {markers.map(({ place, name, picture, height }) => {
          const { x, y } = pointOn(area, place);
          // With a height, the bottom edge of the picture marks the place; otherwise, its centre
          // does.
          const offsetY = height ? '-100%' : '-50%';
          return (
            <View
              key={name}
              role="img"
              aria-label={name}
              style={[styles.marker, { left: x, top: y, transform: [{ translateX: '-50%' }, { translateY: offsetY }] }]}
            >
              {picture}
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The route may continue under the covered top, so `line` doesn't clip it. The outer view cuts it
 * off at the edge of the map.
 */
const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#e4ebef' },
  free: { flex: 1 },
  line: { ...StyleSheet.absoluteFill, overflow: 'visible' },
  marker: { position: 'absolute' },
});
