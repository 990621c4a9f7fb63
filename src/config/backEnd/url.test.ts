/*
 * Checks which links move to the portal outside production, and that a path from a feed cannot
 * change the host. The links are worked out once, when their module loads, so each environment
 * needs a fresh load with its own settings.
 */
import { contentAddress, type URL as Links } from '@/config/backEnd/url';

/** The links of a build for another environment. */
function linksIn(env: string): typeof Links {
  let links: typeof Links | undefined;
  jest.isolateModules(() => {
    const { environments, content, ...rest } = jest.requireActual('../../../settings/local.json');
    const hosts = { drupalHostname: 'https://content.example', drupalBizHostname: 'https://biz.example' };
    // `doMock` is not hoisted, so it can use `env`, and it has to run before the `require` below.
    // The SIT addresses are filed under the tested name because the active environment is looked
    // up by it.
    jest.doMock('@/config/deployment', () => ({
      ...{ ...rest, env },
      environments: { [env]: environments.SIT },
      content: { ...content, ...hosts, nonProductionLabel: 'test' },
    }));
    links = require('@/config/backEnd/url').URL;
  });
  return links as typeof Links;
}

test.each([
  ['PRD', 'https://content.example', 'https://biz.example'],
  ['PREPROD', 'https://portal-pre.test.content.example', 'https://portal-pre.test.biz.example'],
  ['SIT', 'https://portal-sit.test.content.example', 'https://portal-sit.test.biz.example'],
])('in %s some pages lie at the portal, the others at the content site', (env, main, business) => {
  const { drupal } = linksIn(env);
  expect(drupal.privacyNote).toBe(`${main}/sites/default/files/page/assets/documents/privacynotice.pdf`);
  expect(drupal.bizZelvoAirPage).toBe(`${business}/business/biz/air`);
  expect(drupal.bizTvPage).toBe('https://biz.example/business/tv');
  expect(drupal.moreForYouCampaign).toBe('https://content.example/more-for-you');
});

// Without the slash that is put in between, the last two would lengthen the host name or turn it
// into a user name.
test.each(['/plans/faq.pdf', 'plans/faq.pdf', '//evil.example/faq.pdf', '.evil.example', '@evil.example'])(
  'the path %s stays at the content site',
  (path) => expect(new URL(contentAddress(path)).origin).toBe(new URL(contentAddress('/')).origin),
);
