/** The site's own page for a visitor it turns away. */
export const errorPages: Record<string, string> = {
  '/__error_/605.html': '<!doctype html><meta charset="utf-8"><title>605</title>您所在的地区暂不提供服务',
  '/__error_/607.html': '<!doctype html><meta charset="utf-8"><title>607</title>系统维护中',
};
