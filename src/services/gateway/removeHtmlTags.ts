/**
 * Empty brackets stay, as does an opening bracket never closed.
 */
export const removeHtmlTags = (text: string) => text.replace(/<[^>]+>/g, '');
