/*
 * Shares the configuration and theme with the components through one context.
 */
import { createContext, type ReactNode } from 'react';

import { type Theme, theme } from '../theme';

export const Config = {
  /** The icon set for each icon type. */
  modulesIcons: { decorative: 'MP' },
};

interface KitContext {
  config: typeof Config;
  theme: Theme;
}

/**
 * The default value lets components work without a provider.
 */
export const OstrivanContext = createContext<KitContext>({ config: Config, theme });

/**
 * Replaces both values together, without merging them into the defaults.
 */
export function OstrivanProvider({ config, theme, children }: KitContext & { children?: ReactNode }) {
  return <OstrivanContext value={{ config, theme }}>{children}</OstrivanContext>;
}
