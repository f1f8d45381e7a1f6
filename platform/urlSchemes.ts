/** Whether an address may leave the app at all. Any other scheme could start something inside another app. */
export const isAllowedUrl = (address: string): boolean =>
  /^(https?|tel|telprompt|mailto|geo|maps|whatsapp):/i.test(address);
