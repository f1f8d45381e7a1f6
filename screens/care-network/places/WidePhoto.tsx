import { StyleSheet, View } from 'react-native';

import { Image } from '@/design-system';

interface WidePhotoProps {
  foto?: string;
  height: number;
}

/** The photo of a place from edge to edge. Its ground shows where there is none, or none that loads. */
export const WidePhoto = ({ foto, height }: WidePhotoProps) => (
  <View style={[styles.band, { height }]}>{foto ? <Image src={{ uri: foto }} style={styles.photo} /> : null}</View>
);

const styles = StyleSheet.create({
  band: { backgroundColor: '#52b6e3' },
  photo: { width: '100%', height: '100%' },
});
