/*
 * Looks up an icon's drawing during rendering and keeps the last result in state. A new lookup
 * only happens when a prop differs from those resolved last.
 */
import { type ReactNode, useState } from 'react';
import type { SvgProps } from 'react-native-svg';

import { drawingSets } from './drawings';
import { DrawingView } from './drawings/Drawing';

interface DrawingProps extends SvgProps {
  type: string;
  name: string;
}

/** Returns the drawing of an icon. For an unknown name, the previous drawing stays. */
export function usePlatformDynamicImports(properties: DrawingProps) {
  const [resolved, setResolved] = useState<DrawingProps>();
  const [current, setCurrent] = useState<ReactNode>(null);

  // Setting state here makes React render again at once. `setResolved` runs before the lookup, so
  // even after an error the second pass finds equal values and the loop ends.
  if (!resolved || !sameValues(resolved, properties)) {
    setResolved(properties);
    try {
      setCurrent(renderDrawing(properties));
    } catch (error) {
      const { type, name } = properties;
      console.error(`Error loading icon\ntype: ${type}\nname: ${name}\nerror: ${error}`);
    }
  }
  return [current];
}

function renderDrawing({ type, name, ...others }: DrawingProps) {
  const sets = drawingSets[type];
  // An unknown type clears the icon without an error, while an unknown name throws and leaves
  // `current` as it was.
  if (!sets) return null;
  const set = sets.find((candidate) => Object.hasOwn(candidate, name));
  if (!set) throw new Error('there is no such drawing');
  return <DrawingView key={name} drawing={set[name]!} {...others} />;
}

/**
 * The caller builds a new object on each render, so comparing identities would never match.
 */
function sameValues(one: DrawingProps, other: DrawingProps) {
  const keys = Object.keys(one) as (keyof DrawingProps)[];
  return keys.length === Object.keys(other).length && keys.every((key) => Object.is(one[key], other[key]));
}
