import { tutorialIn } from './tutorialIn';

const english = { tutorialsType: '1', local: 'en_US', content: 'en' };
const none = { tutorialsType: '4', local: 'zh_CN' };
const everywhere = { tutorialsType: '5', content: 'https://help' };

test.each([
  ['the one in the language', [none, english], 'en-US', english],
  ['none in a language without', [english], 'vi-VN', undefined],
  ['none where the first says so', [none, everywhere], 'zh-CN', undefined],
  ['a link in every language', [none, everywhere], 'vi-VN', everywhere],
])('shows %s', (_, tutorials, language, tutorial) => {
  expect(tutorialIn(language, tutorials)).toBe(tutorial);
});
