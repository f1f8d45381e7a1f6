/*
 * Lists the tutorial videos and mounts a player for each one once it has been scrolled into view.
 * `followView` adds the visible videos to `seen`, and `renderItem` looks each item up there.
 * Videos are only added to the set, so a card that comes back into view keeps its right to a
 * player.
 */
import { useState } from 'react';
import type { ViewToken } from 'react-native';

import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useParameters } from '@/app/screen';
import { BannerInformativo, InformationMark, ScreenList } from '@/app/ui';
import { keyboardScrollProps } from '@/design-system/keyboardScrollProps';
import { dataOrThrow } from '@/services/answer';
import { getDynamicListData } from '@/services/dynamicLists';

import { type Video, VideoCard } from './VideoCard';

/**
 * A response without the list gives an empty array, not an error.
 */
async function loadVideos(): Promise<Video[]> {
  const { VideoTutoriales: videos } = await dataOrThrow((callback) => getDynamicListData('VideoTutoriales', callback));
  return videos ?? [];
}

export function VideoTutoriales({ navigation }: ScreenProps<'VideoTutoriales'>) {
  const parameter = useParameters();
  const { message, showMessage, requireNetwork } = useMessage();
  // No way back is passed to either message, so closing one leaves the member on this screen.
  const { data: videos, isLoading } = useLoad(
    async () => (await requireNetwork()) && loadVideos(),
    () => showMessage('error_interno'),
  );
  // Holds the video objects themselves and compares them by identity. The list also gets the set
  // as `extraData`, because a `FlatList` does not redraw its rows for a change outside `data`.
  const [seen, setSeen] = useState<ReadonlySet<Video>>(new Set());
  // Kept in state, because in browsers, `FlatList` throws an error if `onViewableItemsChanged` changes.
  const [followView] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<Video>[] }) => {
    // Copies the set, because React ignores an update that returns the same object. The updater
    // form gives this unchanging callback the current set.
    setSeen((before) => new Set([...before, ...viewableItems.map(({ item }) => item)]));
  });

  return (
    <InnerScreen
      title="Videos tutoriales"
      onBack={() => navigation.replace('Ayuda')}
      hasOwnScroller
      {...{ message, isLoading }}
    >
      <BannerInformativo icon={<InformationMark />} subtitle={parameter('TXT_VIDEOS_TUTORIALES')} />
      <ScreenList
        {...keyboardScrollProps()}
        data={videos}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <VideoCard video={item} hasPlayer={seen.has(item)} />}
        extraData={seen}
        onViewableItemsChanged={followView}
        // Players far out of view would waste memory.
        windowSize={3}
        showsVerticalScrollIndicator={false}
      />
    </InnerScreen>
  );
}
