import { environment } from '@/config/backEnd/api';
import { stateNow } from '@/store/getStore';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/** The chat assistant, which greets the customer by their nickname. */
export async function openChatbot(): Promise<void> {
  const { nickname } = stateNow().persist.profile;
  const name = nickname ? `&name=${encodeURIComponent(nickname)}` : '';
  await inAppBrowserService.open(encodeURI(environment.chatbotURL) + name);
}

/** The member's page of the rewards platform. */
export const openTallix = (address: string) => inAppBrowserService.openWithAuth(address);
