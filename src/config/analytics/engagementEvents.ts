/**
 * What the engagement event "Viewed App Screen" carries besides the screen, by the id that a feature logs under. `{name}`
 * stands for a value of the event.
 */
export const screenEvents = {
  CG19: {
    'Event Name': 'Add-On ZPB - Select ZPB',
    Trigger: 'Select any ZPB from ZPB product list',
    'API Type': 'Event',
  },
  QO01: { 'Tap BUY NOW': 'User Selected {api1}' },
  QO05: { 'Tap BUY NOW': 'From Plan Detail,User Selected {api1}' },
  QO09: { 'Select Type of Purchase': 'User Selected {api1}' },
  QO20: { 'Tap CHECKOUT': 'User Checkout Plan {api1}' },
  QO21: { AGREE_OSTRA_USER_AGREEMENT: 'User Agree for User Agreement with Transaction ID: [{transactionId}]' },
  QO22: { OSTRA_PERSONAL_DETAILS_FILLED: 'User’s Personal details updated with Transaction ID [{transactionId}]' },
  QO25: { 'Tap Submit': 'User’s use [{store}] delivery with Transaction ID [{transactionId}]' },
  QO29: {
    'OSTRA_SUBMIT RATING RefCode': '[{RefCode}]',
    'OSTRA_SUBMIT RATING RefType': '[{RefType}]',
    'OSTRA_SUBMIT RATING AutopayFlag': '[{AutopayFlag}]',
    'OSTRA_SUBMIT RATING Rating': '[{Rating}]',
    'OSTRA_SUBMIT RATING Feedback': '[{Feedback}]',
  },
  QO31: { 'Tap OSTRA Submit': 'User submit order' },
  H17: {
    'Event Name': 'Clicked Home Mesh Wifi - Special For You banner',
    Trigger: 'Clicked on addOnMeshWifi {api1} image',
    'API Type': 'Event',
  },
  H18: {
    'Event Name': 'Clicked Home Add On ZPB - Special For You banner',
    Trigger: 'Clicked on addOnZPB {api1} image',
    'API Type': 'Event',
  },
  H20: {
    'Event Name': 'Clicked Home Smart Device - Special For You banner',
    Trigger: 'Clicked on smartDeviceHome {api1} image',
    'API Type': 'Event',
  },
  H21: {
    'Event Name': 'Clicked ostradevicebundle Mobile Smartphone - Special For You banner',
    Trigger: 'Clicked on 5GSmartphone {api1} image',
    'API Type': 'Event',
  },
  PN33: { PAY_OSTRA_SUCCESS: 'Pay ostra Successful' },
  PN34: { PAY_OSTRA_PENDING: 'Pay ostra Pending' },
  PN35: { PAY_OSTRA_FAILED: 'Pay ostra Failed' },
  SA01: { 'Tap GetItNow': 'User start subscribing Mesh' },
  SA001: {
    'Event Name': 'Add-On MESH - Click Get It Now',
    Trigger: 'Click on get it now at smart devices screen',
    'API Type': 'Event',
  },
  SA02: { 'Tap GetItNow': 'User start subscribing ZPB' },
  SA002: {
    'Event Name': 'Add-On ZPB - Click Get It Now',
    Trigger: 'Click on get it now at smart devices screen',
    'API Type': 'Event',
  },
  SA03: {
    'Tap I Want This': 'User start subscribing Mesh {api1}',
    'Event Name': 'Add-On Mesh Wifi - Select Mesh Wifi',
    Trigger: 'Select any Mesh Wifi from mesh wifi product list',
    'API Type': 'Event',
  },
  SA04: {
    'Event Name': 'Add-On Smart Device - Click Get It Now',
    Trigger: 'Click on get it now at smart devices screen',
    'API Type': 'Event',
  },
  SA05: {
    'Event Name': 'Add-On Smart Device - Select zelvo Service Account',
    Trigger: 'Click Account services',
    'API Type': 'Event',
  },
  SA06: {
    'Event Name': 'Add-On Mesh Wifi - Select zelvo Service Account',
    Trigger: 'Click Account services',
    'API Type': 'Event',
  },
  SA07: { 'Tap I Want This': 'User choose ZPB' },
  SA08: {
    'Event Name': 'Add-On ZPB - Select zelvo Service Account',
    Trigger: 'Click Account services',
    'API Type': 'Event',
  },
  SA09: {
    'Event Name': 'Add-On Smart Device - Select Smart Device',
    Trigger: 'Select Smart Device from Smart Device product list',
    'API Type': 'Event',
  },
  SA10: {
    'Event Name': 'Add-On Smart Home - Select Smart Home',
    Trigger: 'Select Smart Home from Smart Home product list',
    'API Type': 'Event',
  },
  SA11: { 'Tap Select Service': 'User Select Service' },
  SA12: { 'Tap Home Screen Banner': 'User Select {api1}' },
  SA13: { 'Tap NEXT Product screen': 'Selected product is {api1}' },
  SA14: { 'Tap SUBMIT': 'User Checkout Screen {api1}' },
  SA15: { 'Tap BACK': 'Order Completed' },
  SA16: { 'Tap OFFER {api1}': 'From Account Service Detail Screen' },
  AD17: { 'Tap OFFER {api1}': 'From Account Service Detail Screen' },
  SA18: {
    'Event Name': 'Add-On Smart Device - Click Next at Product Details',
    Trigger: 'Click next at smart device checkout',
    'API Type': 'Event',
  },
  SA19: {
    'Event Name': 'Add-On Mesh Wifi - Click Next at Product Details',
    Trigger: 'Click next at mesh wifi checkout',
    'API Type': 'Event',
  },
  SA20: {
    'Event Name': 'Add-On ZPB - Click Next at Product Details',
    Trigger: 'Click next at ZPB checkout',
    'API Type': 'Event',
  },
  SA21: {
    'Event Name': 'Add-On Smart Device - Click Submit at Checkout',
    Trigger: 'Click submit at checkout screen',
    'API Type': 'Event',
  },
  SA22: {
    'Event Name': 'Add-On Mesh Wifi - Click Submit at Checkout',
    Trigger: 'Click submit at checkout screen',
    'API Type': 'Event',
  },
  SA23: {
    'Event Name': 'Add-On ZPB - Click Submit at Checkout',
    Trigger: 'Click submit at checkout screen',
    'API Type': 'Event',
  },
  SA24: { 'Event Name': 'Add-On Smart Device - Thank You', Trigger: 'Thank you screen', 'API Type': 'Event' },
  SA25: { 'Event Name': 'Add-On Mesh - Thank You', Trigger: 'Thank you screen', 'API Type': 'Event' },
  SA26: { 'Event Name': 'Add-On ZPB - Thank You', Trigger: 'Thank you screen', 'API Type': 'Event' },
  SA27: {
    'Event Name': 'Add-On Smart Home - Click Submit at Checkout',
    Trigger: 'Click submit at checkout screen',
    'API Type': 'Event',
  },
  TV01: { 'Event Name': 'Success Order TV Pack - Thank You', Trigger: 'Thank you screen', 'API Type': 'Event' },
  TV02: {
    'Event Name': 'Success Order TV Pack Free ZPB - Thank You',
    Trigger: 'Thank you screen',
    'API Type': 'Event',
  },
  MOE01: {
    screenName: 'Home',
    'Event Name': 'Tap - Moe Banner Card',
    Trigger: 'Home - Moe Banner Card ',
    Campaign: '{store}',
  },
} as const;

/** Engagement events with a name of their own: id to name and attributes. */
export const namedEvents = {
  H17: ['App Special For You - Clicked Home Mesh WiFi', {}],
  H18: ['App Special For You - Clicked Home Add On ZPB', {}],
  H20: ['App Special For You - Clicked Home Smart Device', {}],
  H21: ['App Special For You - Clicked Mobile Smartphone', {}],
  H22: ['App Special For You - Clicked Smart Home Offer', { Trigger: 'Clicked on Special Offer {api1} image' }],
  PN36: [
    'Payment successful on myzelvo App',
    { planName: '{planName}', productType: '{productType}', products: '{products}', paid_amount: '{paid_amount}' },
  ],
  PN37: ['Payment unsuccessful on myzelvo App', { errorMessage: '{transactionId}' }],
  PN38: ['App Thank You page Special For You - Clicked Buy Now', {}],
} as const;
