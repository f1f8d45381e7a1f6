/*
 * Shows each avatar size twice, plain and with a camera badge, which makes six examples. `flatMap`
 * turns the pairs into one list of siblings, so the two keys of a size must differ, as `little`
 * and `little badge` do.
 */
import { BgColors, IconButton } from '../button';
import { Example, Section } from '../gallery/Section';
import { RegularIcons } from '../icons';
import { samplePortrait } from '../image/gallery';
import { Avatar, SizesAvatar } from '.';

export function AvatarGallery() {
  return (
    <Section title="Avatar">
      {Object.values(SizesAvatar).flatMap((size) => [
        <Example key={size} name={size} dark>
          <Avatar src={samplePortrait} alt="Retrato" size={size} />
        </Example>,
        <Example key={`${size} badge`} name={`${size}, with badge`} dark>
          <Avatar
            src={samplePortrait}
            alt="Retrato"
            size={size}
            icon={<IconButton name={RegularIcons.Camera} bgColor={BgColors.main} aria-label="Cambiar la foto" />}
          />
        </Example>,
      ])}
    </Section>
  );
}
