/*
 * Shows the skeleton at its default height of 30 and at a height of 100.
 */
import { Example, Section } from '../gallery/Section';
import { Skeleton } from '.';

export function SkeletonGallery() {
  return (
    <Section title="Skeleton">
      <Example name="default" wide>
        <Skeleton />
      </Example>
      <Example name="100 high" wide>
        <Skeleton h={100} />
      </Example>
    </Section>
  );
}
