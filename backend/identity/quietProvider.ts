// The identity provider's library warns at every start that nothing is kept. For development that is the point.
const { warn } = console;

console.warn = (...texts: unknown[]) => {
  if (!String(texts[0]).includes('oidc-provider WARNING')) warn(...texts);
};
