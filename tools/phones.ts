import { bundle } from './bundle';
import { runJourneys } from './journeys';

const platforms = ['android', 'ios'] as const;

export async function main(args: string[]) {
  const named = platforms.filter((platform) => args.includes(platform));
  const chosen = named.length > 0 ? named : platforms;
  for (const platform of chosen) await bundle(platform);

  const others = args.filter((arg) => !platforms.some((platform) => platform === arg));
  const projects = chosen.map((platform) => `--project=${platform}`);
  // If only some tests run, they print a log of what happens on the phone.
  await runJourneys('phones', [...projects, ...others], { PHONE_EVENT_LOG: others.join() });
}
