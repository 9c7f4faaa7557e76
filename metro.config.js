const { getDefaultConfig } = require('expo/metro-config');
const { resolveTheme } = require('./src/theme/resolveTheme');

const config = getDefaultConfig(__dirname);

// A bundle carries only the theme that the build names.
const themeFile = resolveTheme(process.env.EXPO_PUBLIC_THEME);
config.resolver.resolveRequest = (context, moduleName, platform) =>
  moduleName === '@/theme/chosenTheme'
    ? { type: 'sourceFile', filePath: themeFile }
    : context.resolveRequest(context, moduleName, platform);

module.exports = config;
