/** The site's own rules for what members type; the app's are sometimes looser. */
export const isLoginPassword = (text: string): boolean => /^[^\s]{6,20}$/.test(text);
export const isSecurityPassword = (text: string): boolean => /^[0-9]{6}$/.test(text);
export const isRealName = (text: string): boolean => text.length >= 2 && text.length <= 50;
