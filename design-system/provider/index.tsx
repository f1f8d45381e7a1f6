import { createContext, type ReactNode } from 'react';

import { type Theme, theme } from '../theme';

/** Settings of the design system, apart from its theme. */
export const Config = {
  /** Which icon set each type uses. */
  modulesIcons: { decorative: 'MP' },
};

interface KitContext {
  config: typeof Config;
  theme: Theme;
}

export const OstrivanContext = createContext<KitContext>({ config: Config, theme });

export function OstrivanProvider({ config, theme, children }: KitContext & { children?: ReactNode }) {
  return <OstrivanContext value={{ config, theme }}>{children}</OstrivanContext>;
}
