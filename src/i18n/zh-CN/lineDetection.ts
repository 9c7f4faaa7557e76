/** The live-streaming build greets its members in its hostesses' voice. */
const voiced = (live: string, plain: string) => (appName?: string) =>
  appName === 'live_stream' ? live : plain;

export const lineDetection = {
  retry: '点击重试',
  checkDetail: '查看详情',
  close: '关闭',
  checking: voiced('小姐姐正在赶来的路上...', '正在为您获取线路，请稍候...'),
  checkingSuccess: voiced('小姐姐快到啰...', '线路检测成功，正在进入中...'),
  entering: voiced('小姐姐入场中...', '正在进入中...'),
  skip: (seconds: number) => `${seconds}后跳过`,
  error: {
    network: { title: '网络连接失败', message: '网络连接失败，请确认您的网络连接正常后再次尝试！' },
    line: { title: '线路获取失败', message: '线路获取失败，请确认您的网络连接正常后再次尝试！' },
    host: {
      title: '服务器连接失败',
      message: (ip: string, version: string) =>
        `出现未知错误，请联系在线客服并提供以下信息:\n当前ip:${ip || '获取失败'}\n版本号:v${version}`,
    },
    checkDo: { title: '线路检测失败', message: '线路检测失败，请确认您的网络连接正常后再次尝试！' },
  },
};
