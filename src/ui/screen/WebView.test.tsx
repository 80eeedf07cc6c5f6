import { jsCode, jsCodeHelpAndSupport, jsCodeProgramGuides } from './WebView';

const run = (script: string) => {
  try {
    // biome-ignore lint/security/noGlobalEval: it is what a web view does with a page script
    globalThis.eval(script);
  } catch {
    // A web view goes on with the next script.
  }
};

test.each([
  {
    site: 'a site with its own header',
    page: '<div id="header"></div><div id="page"></div>',
    cleaned: '<div id="page" style="padding-top: 10px;"></div>',
  },
  {
    site: 'a site that only calls its content "page"',
    page: '<div id="page"></div>',
    cleaned: '<div id="page"></div>',
  },
  {
    site: 'the programme guides',
    page: '<nav class="navbar hg-header navbar-default navbar-fixed-top"></nav><p class="hg-breadcrumbs"></p><div class="row hg-site-body"></div>',
    cleaned: '<div class="row hg-site-body" style="margin-top: -140px;"></div>',
  },
  {
    site: 'the help centre',
    page: '<div class="container"></div><div class="container"></div>',
    cleaned:
      '<div class="container" style="margin-top: -200px;"></div><div class="container"></div>',
  },
])('the clean-up of $site', ({ page, cleaned }) => {
  document.body.innerHTML = page;
  for (const script of [jsCode, jsCodeProgramGuides, jsCodeHelpAndSupport]) run(script);
  expect(document.body.innerHTML).toBe(cleaned);
});
