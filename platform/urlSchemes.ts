/** Whether the app may open this URL in another app. Other schemes could trigger actions there. */
export const isAllowedUrl = (url: string): boolean => /^(https?|tel|telprompt|mailto|geo|maps|whatsapp):/i.test(url);
