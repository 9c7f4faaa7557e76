// A reporter for node's tests: the files that failed, as a shell takes them.
export default async function* failedFiles(events) {
  const files = new Set();
  for await (const { type, data } of events) if (type === 'test:fail') files.add(data.file);
  yield [...files].map((file) => `"${file}"`).join(' ');
}
