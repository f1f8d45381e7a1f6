import { StyleSheet, View } from 'react-native';

import { Image } from '@/design-system';

interface WidePhotoProps {
  foto?: string;
  height: number;
}

/** The background colour shows if there is no photo or if it fails to load. */
export const WidePhoto = ({ foto, height }: WidePhotoProps) => (
  <View style={[styles.band, { height }]}>{foto ? <Image src={{ uri: foto }} style={styles.photo} /> : null}</View>
);

const styles = StyleSheet.create({
  band: { backgroundColor: '#52b6e3' },
  photo: { width: '100%', height: '100%' },
});
