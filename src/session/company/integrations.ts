/** The payroll, pay and HR services that a company can be connected with. */
export enum AvailableIntegrations {
  ALLIERH = 'allierh',
  FOLKS = 'folks',
  STRIPE = 'stripe',
  NETHRIS = 'nethris',
  EMPLOYEURD = 'employeurD',
  MEDISOLUTIONS = 'medisolutions',
  DELUXE = 'deluxe',
  CERIDIAN = 'ceridian',
  DBF = 'dbf',
  SOFE = 'sofe',
  HUMI = 'humi',
  ACOMBA = 'acomba',
  ADP = 'adp',
  /** One connection serves both. */
  FOLKSALLIERH = FOLKS,
  CONNECTANDGO = 'connectAndGo',
  VIRTUO = 'virtuo',
  EFFORTLESS = 'effortless',
}

/** Where the banks of leave can come from. */
export enum BanksIntegrations {
  ALLIERH = 'allierh',
  NETHRIS = 'nethris',
  EMPLOYEURD = 'employeurD',
  HUMI = 'humi',
  ADP = 'adp',
  BAMBOO = 'bamboo',
  FOLKS = 'folks',
}

/** Where the employees can come from. */
export enum MembersIntegrations {
  ALLIERH = 'allierh',
  NETHRIS = 'nethris',
  EMPLOYEURD = 'employeurD',
  HUMI = 'humi',
  ADP = 'adp',
  BAMBOO = 'bamboo',
  FUSION = 'fusion',
  QUICKBOOKS = 'quickbooks',
  AMILIA = 'amilia',
  FOLKS = 'folks',
}

/** Where the timesheets can go. */
export enum TimesheetsIntegrations {
  STRIPE = 'stripe',
  NETHRIS = 'nethris',
  EMPLOYEURD = 'employeurD',
  MEDISOLUTIONS = 'medisolutions',
  DELUXE = 'deluxe',
  CERIDIAN = 'ceridian',
  DBF = 'dbf',
  SOFE = 'sofe',
  HUMI = 'humi',
  ACOMBA = 'acomba',
  ADP = 'adp',
  PAYCOM = 'paycom',
  SYM = 'sym',
  SAGES = 'sages',
  ALGO = 'algo',
  WORKLINKS = 'worklinks',
}
