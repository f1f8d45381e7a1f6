/*
 * Shows a destination as a web page inside the common map frame, with the same loading state and
 * directions button as the native map.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/app/routes';
import { useOnMount } from '@/app/screen';
import { settings } from '@/core/environment';
import { HtmlPage } from '@/platform/htmlPage';
import { getLocation } from '@/services/location';

import { directionsUrl, placeOf } from './destination';
import { MapFrame } from './MapFrame';
import { mapPage } from './mapPage';

/** Shows a place on phones without Google's services. */
export function MapHMS({ navigation, route }: ScreenProps<'MapHMS'>) {
  const { destination, backScreen } = route.params;
  const place = placeOf(destination);
  const [isLoading, setLoading] = useState(true);

  useOnMount(() => {
    const endLoading = () => setLoading(false);
    // Either outcome just ends the loading state. The page is centred on the destination and
    // doesn't use the member's position.
    void getLocation(endLoading, endLoading);
  });

  // The directions URL leaves out the name and carries the bare position.
  return (
    <MapFrame
      navigation={navigation}
      backScreen={backScreen}
      directions={directionsUrl(destination, false)}
      isLoading={isLoading && !place}
    >
      {place && <HtmlPage html={mapPage(place)} baseUrl={settings.HUAWEI_MAPS_URL} title={destination.nombre} />}
    </MapFrame>
  );
}
