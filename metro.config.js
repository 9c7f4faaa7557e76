const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');
const { checkKeys } = require('./scripts/checkKeys');
const { warnOfSettings } = require('./scripts/warnOfSettings');
const { resolveTheme } = require('./src/theme/resolveTheme');

checkKeys(__dirname);
// The bundler lets only such names into the app.
const { APP_VERSION = '1.0.0', APP_BUILD = '1' } = process.env;
Object.assign(process.env, { EXPO_PUBLIC_APP_VERSION: APP_VERSION, EXPO_PUBLIC_APP_BUILD: APP_BUILD });
const config = getDefaultConfig(__dirname);

// A bundle carries only the theme that the build names.
const themeFile = resolveTheme(process.env.EXPO_PUBLIC_THEME);
config.resolver.resolveRequest = (context, moduleName, platform) =>
  moduleName === '@/theme/chosenTheme'
    ? { type: 'sourceFile', filePath: themeFile }
    : context.resolveRequest(context, moduleName, platform);

// A phone's bundle is one script: each of its modules runs when it is first used. A browser loads a script for each
// part instead, and some libraries there count on being run in order.
config.transformer.getTransformOptions = async (_entries, { platform }) => {
  warnOfSettings(platform);
  return { transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' } };
};

// With `npm run dev` the page comes from the bundler; what a site answers at its own origin, the sandbox does.
const OF_THE_SITE = /^\/(site-config\.json|boss-api\/)/;
config.server.enhanceMiddleware = (bundler) => (request, response, next) => {
  if (!OF_THE_SITE.test(request.url)) return bundler(request, response, next);
  const site = {
    host: '127.0.0.1',
    port: process.env.SANDBOX_PORT ?? 8787,
    path: request.url,
    headers: request.headers,
  };
  return http
    .get(site, (answer) => {
      response.writeHead(answer.statusCode, answer.headers);
      answer.pipe(response);
    })
    .on('error', next);
};

module.exports = config;
