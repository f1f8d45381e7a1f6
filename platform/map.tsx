import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions } from 'react-native';
import PhoneMap, { Marker, Polyline } from 'react-native-maps';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapMarker {
  place: MapPoint;
  name: string;
  picture: ReactElement;
  /** Set this to the height of the picture if its bottom marks the place. Otherwise, its centre does. */
  height?: number;
}

export interface MapViewProps {
  center: MapPoint;
  /** The initial height of the map, in degrees. */
  latitudeDelta: number;
  markers: MapMarker[];
  line?: MapPoint[];
  fitToPoints?: MapPoint[];
  /** Only Android has this button. */
  hasMyLocationButton: boolean;
  /** The height of the content that covers the top of the map. */
  topPadding: number;
}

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

  // On Android, the app can crash if the map gets a region before it has a size. So it gets a zoom level
  // instead. At zoom 0, Google's map of the world is 256 points wide.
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
      // On Android, the button is shown only together with the system's marker for the member's position.
      showsUserLocation={hasMyLocationButton && Platform.OS === 'android'}
      showsMyLocationButton
      onMapReady={() => setReady(true)}
    >
      {markers.map(({ place, name, picture, height: pictureHeight = 0 }) => (
        <Marker
          key={name}
          coordinate={place}
          title={name}
          anchor={{ x: 0.5, y: pictureHeight ? 1 : 0.5 }}
          centerOffset={{ x: 0, y: -pictureHeight / 2 }}
        >
          {picture}
        </Marker>
      ))}
      {line && <Polyline coordinates={line} strokeWidth={4} strokeColor="#03a9f4" />}
    </PhoneMap>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
