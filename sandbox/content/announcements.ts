const HOUR = 3_600_000;

/** The home page asks without a type; "3" greets after registering, "4" after signing in. */
export function announcements(type = '', locale = 'zh_CN') {
  const now = Date.now();
  return [{ id: 1, content: locale === 'zh_CN' ? '欢迎' : 'Welcome', publishTime: now - 2 * HOUR }].filter(
    () => !type,
  );
}
