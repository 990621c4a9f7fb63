import { openChatbot } from '@/store/identity/profile.links';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { freshStore } from '@/testing/openScreen';

test.each([
  [null, ''],
  ['Aina', '&name=Aina'],
  ['Tom & Ida #1', '&name=Tom%20%26%20Ida%20%231'],
])('the chat greets %s', async (nickname, name) => {
  freshStore({ saved: { profile: { nickname } } });
  const open = jest.spyOn(inAppBrowserService, 'open').mockResolvedValue();
  await openChatbot();
  expect(open).toHaveBeenCalledWith(`http://localhost:3000/chat?noMinimize&platform=myzelvo${name}`);
});
