export const error = {
  errorToast: '非常抱歉，加载超时了，请返回上一页或刷新重试',
  303: { errorToast: '网络检测异常，请重新启动应用程式' },
  309: { errorToast: '无法访问此应用，找不到服务器或DNS地址' },
  310: { errorToast: '无法访问此应用，找不到服务器或DNS地址' },
  400: { errorToast: '请求参数错误' },
  404: { errorToast: '请求的地址不存在' },
  500: { errorToast: '服务异常' },
  502: { errorToast: '网络异常，请更换网络或刷新页面重试' },
  603: { errorToast: '网络异常，请更换网络或刷新页面重试' },
  801: { errorToast: '连接超时' },
};
