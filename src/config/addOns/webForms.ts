/** The requests that the operator's staff follow up by hand, by the names under which their system knows them. */
export const webForms = {
  mobilePlanChange: { frelPrefix: 'COPTAAS', webformId: 'FREL - Change Plan to RodI Zelvo Mobile Plan' },
  cloudGaming: { frelPrefix: 'CGNUT', webformId: 'FREL - Add on Cloud Gaming plan and device' },
  relocation: { frelPrefix: 'RLC', webformId: 'Relocation - FREL' },
} as const;

export type WebFormName = keyof typeof webForms;
