import { startPhone } from '../e2e/phone/startPhone.ts';

/** How many of a phone bundle's modules run until the first text is drawn. */
export async function modulesBeforeText(folder, site) {
  let modules = 0;
  let stop = () => {};
  const counted = new Promise((done, fail) => {
    const watch = (engine, screen) => {
      let define;
      // The bundle hands each of its modules to this function of its own.
      Object.defineProperty(engine, '__d', {
        get: () => define,
        set(original) {
          define = (run, ...more) => {
            const counting = (...given) => {
              modules += 1;
              run(...given);
            };
            original(counting, ...more);
          };
        },
      });
      const { completeRoot } = screen.manager;
      screen.manager.completeRoot = (...given) => {
        completeRoot(...given);
        if (screen.texts()) done(modules);
      };
    };
    const phone = startPhone('android', folder, site, { code: 'bench', s: 'bench', lang: 'zh-CN' }, watch);
    stop = phone.stop;
    if (phone.complaints.length) fail(new Error(phone.complaints.join('\n')));
  });
  try {
    return await counted;
  } finally {
    stop();
  }
}
