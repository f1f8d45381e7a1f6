/*
 * Shows one video as a card with a player area above its title. The player is mounted only while
 * `hasPlayer` is true. The black area has a fixed aspect ratio and holds the space before that, so
 * the card keeps its height when the player appears.
 */
import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { settings } from '@/core/environment';
import { encodePathSegment } from '@/core/requests';
import { Text, VariantText } from '@/design-system';
import { VideoPlayer } from '@/platform/videoPlayer';

export interface Video {
  id: number | string;
  /** The video's ID on the video site. */
  codigo: string;
  titulo: string;
}

interface VideoCardProps {
  video: Video;
  /** False until the video has scrolled into view. */
  hasPlayer: boolean;
}

/**
 * `codigo` is encoded because it becomes a segment of the URL's path. `autoplay=0` asks the site
 * to wait for the viewer.
 */
export const VideoCard = ({ video: { codigo, titulo }, hasPlayer }: VideoCardProps) => (
  <View style={styles.card}>
    <View style={styles.player}>
      {hasPlayer && (
        <VideoPlayer
          url={`${settings.VIDEOS_URL}/embed/${encodePathSegment(codigo)}?&autoplay=0`}
          title={titulo}
          site={settings.PORTAL_URL}
        />
      )}
    </View>
    <Text variant={VariantText.h4} bold style={styles.title}>
      {titulo}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  player: { aspectRatio: 5 / 3, backgroundColor: '#000' },
  title: { padding: 10, color: '#009ce0' },
});
