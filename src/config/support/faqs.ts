export interface FaqEntry {
  id: number;
  title: string;
  html: string;
}

/** What customers ask most. */
export const faqs: readonly FaqEntry[] = [
  {
    id: 0,
    title: 'How do I change my plan?',
    html: `
      <p>You can see the plans that we recommend for you, and change to one of them, in the myzelvo app or on the
      Zelvo portal.</p>
      <p><b>In the myzelvo app</b></p>
      <p>Go to Account, choose your account, and tap Change Plan or Upgrade Plan under My Services.</p>
      <p>Log in with your digital identity.</p>
      <p><b>On the Zelvo portal</b></p>
      <p>Go to My Account, open the details of your service, then choose Change Plan.</p>
      <p>Log in with the same digital identity as in the app.</p>`,
  },
  {
    id: 1,
    title: 'How long does it take for my service to be reconnected after payment is made?',
    html: `
      <p>Your service is reconnected within 30 minutes after you have paid the full outstanding amount. If you still
      can't browse after 30 minutes, please restart your modem or device. RM10 is charged to your bill for each
      reconnection.</p>`,
  },
  {
    id: 2,
    title: 'How do i activate my streaming apps/OTTs?',
    html: `
      <p>Activating your streaming apps takes only a few minutes. The steps depend on how you subscribed to them.</p>
      <p>If you subscribe to a TV pack:</p>
      <ol>
        <li>Go to the activation microsite.</li>
        <li>Verify your customer ID and contact number.</li>
        <li>Enter the one-time password that we send you by SMS.</li>
        <li>You will see a confirmation page, and get an e-mail and an SMS.</li>
        <li>Watch on your Plus Box or in the app.</li>
      </ol>
      <p>If you subscribe to a-la-carte apps or add-ons:</p>
      <ol>
        <li>Go to the activation microsite.</li>
        <li>Enter your customer ID.</li>
        <li>Choose your apps and tap "Add Now".</li>
        <li>Fill in your contact details.</li>
        <li>Check your details and ask for the verification.</li>
        <li>Enter the one-time password that we send you by SMS.</li>
        <li>You will see a confirmation of your order.</li>
        <li>Start watching.</li>
      </ol>
      <p><b>Tips:</b></p>
      <ul>
        <li>Your customer ID is printed at the top of your bill.</li>
        <li>Each app has its own set-up steps: follow those in its welcome message.</li>
      </ul>`,
  },
];
