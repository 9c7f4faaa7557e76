/**
 * Holds the Simplified Chinese error texts, general ones by name and the others under numeric
 * codes. The codes don't share one shape: 605 and 606 have no errorToast, so a reader can't count
 * on finding one. 606 and 607 share this one string.
 */
const noService = '很抱歉，未设置客服链接，请稍后再试';

/**
 * The errorToast at the top level belongs to no code and speaks of a loading timeout. 309 and 310
 * have the same wording in separate literals, and so do 502 and 603.
 */
export const error = {
  onlineService: '在线客服',
  returnIndex: '返回首页',
  errorToast: '非常抱歉，加载超时了，请返回上一页或刷新重试',
  303: { errorToast: '网络检测异常，请重新启动应用程式' },
  309: { errorToast: '无法访问此应用，找不到服务器或DNS地址' },
  310: { errorToast: '无法访问此应用，找不到服务器或DNS地址' },
  400: { errorToast: '请求参数错误' },
  404: {
    errorToast: '请求的地址不存在',
    pageDoesNotExist: '非常抱歉，页面失联了',
    contactCustomerService: '请返回首页重试',
  },
  500: { errorToast: '服务异常' },
  502: { errorToast: '网络异常，请更换网络或刷新页面重试' },
  603: { errorToast: '网络异常，请更换网络或刷新页面重试' },
  605: {
    blockingAccess: '您所在的地区禁止访问605',
    unableService: '由于您所在的地不在我们的服务允许范围内，我们暂时无法为您服务！',
    ipAddress: 'IP地址:',
  },
  606: {
    kickedOut: '您已被踢出...',
    forcedPlayContactService:
      '您的账号有可能在另外一个地点登录或账号长时间未进行任何操作，您被强制踢出如果有什么疑问，请联系我们的客服。',
    onlineService: '在线客服',
    notSetService: noService,
  },
  607: {
    errorToast: '重复提交',
    suspendAccess: '网站维护中，暂停访问',
    systemUpgradeCustomerService:
      '抱歉！本系统程序升级，将暂停访问，敬请期待！如有什么疑问，请联系我们的客服。',
    notSetService: noService,
    onlineService: '在线客服',
  },
  801: {
    errorToast: '连接超时',
    title: '非常抱歉，加载超时了',
    content: '请点击重试',
    btnTxt: '重试',
  },
};
