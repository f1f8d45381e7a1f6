/*
 * Shows the image component with a picture that loads and with one that fails. The samples are
 * data URIs, so they need no network.
 */
import { Example, Section } from '../gallery/Section';
import { Image } from '.';

/**
 * Without the encoding, the `#` of a colour would start a URL fragment and cut the SVG off.
 */
const picture = (color: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><rect width="10" height="10" fill="${color}"/>` +
      '<circle cx="5" cy="4" r="2" fill="white"/><circle cx="5" cy="10" r="4" fill="white"/></svg>',
  )}`,
});

export const samplePortrait = picture('#0071CE');
export const sampleFallback = picture('#757575');

export function ImageGallery() {
  const size = { width: 100, height: 100 };
  // `data:,` is an empty text, not a picture, so it brings up the fallback.
  return (
    <Section title="Image">
      <Example name="loaded">
        <Image src={samplePortrait} alt="Retrato" {...size} />
      </Example>
      <Example name="failed, with fallback">
        <Image src={{ uri: 'data:,' }} onErrorSource={sampleFallback} alt="Sin retrato" {...size} />
      </Example>
    </Section>
  );
}
