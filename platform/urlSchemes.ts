/** Other schemes could trigger actions in other apps. */
export const isAllowedUrl = (url: string): boolean => /^(https?|tel|telprompt|mailto|geo|maps|whatsapp):/i.test(url);
