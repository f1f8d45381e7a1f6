/*
 * Shows a destination and the member's position on the native map, with the route between them
 * when one is found. The destination is known at once, while the position arrives later through a
 * callback that fills in the member, then both ends, then the route. The frame around the map
 * supplies the header and the directions button.
 */
import { useState } from 'react';
import { Platform } from 'react-native';

import type { ScreenProps } from '@/app/routes';
import { useOnMount } from '@/app/screen';
import { MapView, type MapPoint } from '@/platform/map';
import { fetchDirections } from '@/services/directions';
import { getLocation } from '@/services/location';

import { directionsUrl, placeOf } from './destination';
import { COVERED_TOP, MapFrame } from './MapFrame';
import { Dot, Pin, PIN_HEIGHT } from './markers';

/** The member counts as having arrived if either the latitude or the longitude is the same. */
const isReached = (place: MapPoint, member: MapPoint) =>
  place.latitude === member.latitude || place.longitude === member.longitude;

export function Map({ navigation, route }: ScreenProps<'Map'>) {
  const { destination, backScreen } = route.params;
  // Undefined if the coordinates are missing, zero or not numeric, and then the map can show just
  // the member.
  const place = placeOf(destination);
  const [isLoading, setLoading] = useState(true);
  const [member, setMember] = useState<MapPoint>();
  const [way, setWay] = useState<{ line?: MapPoint[]; fitToPoints: MapPoint[] }>();

  useOnMount(() => {
    const endLoading = () => setLoading(false);
    void getLocation(async ({ coords: { latitude, longitude } }) => {
      const from = { latitude, longitude };
      setMember(from);
      endLoading();
      if (!place || isReached(place, from)) return;
      const ends = [from, place];
      // The view spans both ends before the route is requested, and it stays that way if no route
      // comes back.
      setWay({ fitToPoints: ends });
      const line = await fetchDirections(from, place);
      if (line) setWay({ line, fitToPoints: line });
    }, endLoading);
  });

  // Finding the member can take 15 seconds, so the map opens at the place in the meantime.
  const center = place ?? member;
  // A smaller span of latitude is a closer view.
  const closeUp = Platform.OS === 'ios' ? 0.003 : 0.001;
  const markers = [];
  if (member) markers.push({ place: member, name: 'Tu ubicación', picture: <Dot /> });
  // A member who has arrived gets a single marker, since the pin would cover the dot.
  if (place && !(member && isReached(place, member))) {
    markers.push({ place, name: destination.nombre, picture: <Pin />, height: PIN_HEIGHT });
  }

  // The loading indicator appears only while there is no place to show. If the position fails too,
  // there is no centre, and the frame is left with just its directions button.
  return (
    <MapFrame
      navigation={navigation}
      backScreen={backScreen}
      directions={directionsUrl(destination)}
      isLoading={isLoading && !place}
    >
      {center && (
        <MapView
          center={center}
          latitudeDelta={place ? closeUp : 0.922}
          markers={markers}
          {...way}
          hasMyLocationButton={Boolean(member)}
          topPadding={COVERED_TOP}
        />
      )}
    </MapFrame>
  );
}
