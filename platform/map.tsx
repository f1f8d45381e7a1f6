import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions } from 'react-native';
import PhoneMap, { Marker, Polyline } from 'react-native-maps';

/** In degrees; south and west are negative. */
export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapMarker {
  place: MapPoint;
  /** What a screen reader and a touch tell of it. */
  name: string;
  picture: ReactElement;
  /** The height of a picture whose foot stands on the place. Of any other the middle does. */
  height?: number;
}

export interface MapViewProps {
  /** What lies in the middle at first, and how many degrees of latitude are in sight. */
  center: MapPoint;
  latitudeDelta: number;
  markers: MapMarker[];
  /** A way to be drawn from place to place. */
  line?: MapPoint[];
  /** Once given, the map moves until all of them are in sight. */
  fitToPoints?: MapPoint[];
  /** Whether a button brings the map back to where the member is. Apple's map has none. */
  hasMyLocationButton: boolean;
  /** How much of the map lies behind something else at its top. */
  topPadding: number;
}

/** A map that fills its parent: Google's on Android, Apple's on iOS. */
export function MapView({
  center,
  latitudeDelta,
  markers,
  line,
  fitToPoints,
  hasMyLocationButton,
  topPadding,
}: MapViewProps) {
  const map = useRef<PhoneMap>(null);
  const [isReady, setReady] = useState(false);
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    if (!isReady || !fitToPoints) return;
    const [x, y] = [width / 20, height / 20];
    map.current?.fitToCoordinates(fitToPoints, { edgePadding: { left: x, right: x, top: y, bottom: y } });
  }, [isReady, fitToPoints, width, height]);

  // Android can end the app when a region comes before the map has its size. At zoom 0 Google's world is 256 wide.
  const firstView =
    Platform.OS === 'android'
      ? { initialCamera: { center, zoom: Math.log2((360 * height) / (256 * latitudeDelta)), pitch: 0, heading: 0 } }
      : { initialRegion: { ...center, latitudeDelta, longitudeDelta: (latitudeDelta * width) / height } };

  return (
    <PhoneMap
      ref={map}
      style={styles.map}
      {...firstView}
      userInterfaceStyle="light"
      mapPadding={{ top: topPadding, right: 0, bottom: 0, left: 0 }}
      // On Android the button comes only with the system's own mark for the member.
      showsUserLocation={hasMyLocationButton && Platform.OS === 'android'}
      showsMyLocationButton
      onMapReady={() => setReady(true)}
    >
      {markers.map(({ place, name, picture, height: foot = 0 }) => (
        <Marker
          key={name}
          coordinate={place}
          title={name}
          anchor={{ x: 0.5, y: foot ? 1 : 0.5 }}
          centerOffset={{ x: 0, y: -foot / 2 }}
        >
          {picture}
        </Marker>
      ))}
      {line && <Polyline coordinates={line} strokeWidth={4} strokeColor="#03a9f4" />}
    </PhoneMap>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
