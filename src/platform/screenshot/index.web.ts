/**
 * A page may not look at the screen: it draws itself once more into a picture. Pictures and pages inside it stay out
 * of that.
 */
export async function captureScreen(): Promise<string> {
  const { innerWidth: width, innerHeight: height, devicePixelRatio: sharpness } = window;
  const rules = [...document.styleSheets].flatMap(({ cssRules }) =>
    [...cssRules].map((rule) => rule.cssText),
  );
  const page = document.createElement('div');
  page.style.cssText = `width:${width}px;height:${height}px`;
  page.append(Object.assign(document.createElement('style'), { textContent: rules.join('\n') }));
  page.append(document.getElementById('root')?.cloneNode(true) ?? '');
  const content = `<foreignObject width="100%" height="100%">${new XMLSerializer().serializeToString(page)}</foreignObject>`;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`;
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = width * sharpness;
  canvas.height = height * sharpness;
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 0.8).split(',')[1] ?? '';
}
