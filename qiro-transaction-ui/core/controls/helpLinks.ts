/**
 * Holds link records under text keys, each record a single string with its fields parted by
 * commas. The help tip puts "transaction.CTALink.learnMore." before the name it is given, so
 * "deliverymethod.1" finds the record with the ESOP address, while keys outside that prefix, such
 * as the one ending in "helpmedecide", are out of its reach. No field may hold a comma of its own.
 * Case counts in the keys: "covercost.nsec" and "covercost.NSEC" are two entries with different
 * addresses. This constant is a whole record, not just an address, and several entries share it,
 * so a change here reaches them all.
 */
const ACTIVITY_GUIDE = 'Learn More,true,1,/staticfiles/pws/adobe/50576_Activity_v4.pdf';

/** Links under help texts. Four fields: words, "true" to show the link, 1 for a new window, address. */
export const helpLinks = {
  'transaction.CTALink.helpmedecide': 'Help me decide,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESPP/',
  'transaction.CTALink.learnMore.real': ACTIVITY_GUIDE,
  'transaction.CTALink.learnMore.model': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RSA/',
  'transaction.CTALink.learnMore.esop': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESOP/',
  'transaction.CTALink.learnMore.stocksettledsar':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PERF/',
  'transaction.CTALink.learnMore.sellshares': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/SAR/',
  'transaction.CTALink.learnMore.transfershares': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RCA/',
  'transaction.CTALink.learnMore.getcash': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
  'transaction.CTALink.learnMore.cashsettledsar':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESPP/',
  'transaction.CTALink.learnMore.cash': ACTIVITY_GUIDE,
  'transaction.CTALink.learnMore.shares': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RSA/',
  'transaction.CTALink.learnMore.deliverymethod.1':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESOP/',
  'transaction.CTALink.learnMore.deliverymethod.2':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PERF/',
  'transaction.CTALink.learnMore.deliverymethod.3':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/SAR/',
  'transaction.CTALink.learnMore.deliverymethod.4':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RCA/',
  'transaction.CTALink.learnMore.deliverymethod.5':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
  'transaction.CTALink.learnMore.deliverymethod.6':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESPP/',
  'transaction.CTALink.learnMore.deliverymethod.7': ACTIVITY_GUIDE,
  'transaction.CTALink.learnMore.deliverymethod.8':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RSA/',
  'transaction.CTALink.learnMore.deliverymethod.9':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESOP/',
  'transaction.CTALink.learnMore.deliverymethod.X':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PERF/',
  'transaction.CTALink.learnMore.deliverymethod.X_KOL':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/SAR/',
  'transaction.CTALink.learnMore.deliverymethod.2797':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RCA/',
  'transaction.CTALink.learnMore.deliverymethod.2691':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
  'transaction.CTALink.learnMore.deliverymethod.2692':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESPP/',
  'transaction.CTALink.learnMore.deliverymethod.2795': ACTIVITY_GUIDE,
  'transaction.CTALink.learnMore.deliverymethod.2690':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RSA/',
  'transaction.CTALink.learnMore.deliverymethod.2693':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESOP/',
  'transaction.CTALink.learnMore.deliverymethod.2694':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PERF/',
  'transaction.CTALink.learnMore.deliverymethod.3094':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/SAR/',
  'transaction.CTALink.learnMore.covercost.nsec': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RCA/',
  'transaction.CTALink.learnMore.covercost.NSEC': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
  'transaction.CTALink.learnMore.covercost.27': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESPP/',
  'transaction.CTALink.learnMore.covercost.2': ACTIVITY_GUIDE,
  'transaction.CTALink.learnMore.covercost.7': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RSA/',
  'transaction.CTALink.learnMore.covercost.5': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESOP/',
  'transaction.CTALink.learnMore.covercost.6': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PERF/',
  'transaction.CTALink.learnMore.covercost.56': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/SAR/',
  'transaction.CTALink.learnMore.covercost.0': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RCA/',
  'transaction.CTALink.learnMore.covercost.1': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
  'transaction.CTALink.learnMore.covercost.4084':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESPP/',
  'transaction.CTALink.learnMore.covercost.4085': ACTIVITY_GUIDE,
  'transaction.CTALink.learnMore.covercost.4086': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RSA/',
  'transaction.CTALink.learnMore.covercost.4087':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESOP/',
  'transaction.CTALink.learnMore.covercost.4088':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PERF/',
  'transaction.CTALink.learnMore.covercost.4089': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/SAR/',
  'transaction.CTALink.learnMore.covercost.3459': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RCA/',
  'transaction.CTALink.learnMore.covercost.3460': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
  'transaction.CTALink.learnMore.covercost.3461':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESPP/',
  'transaction.CTALink.learnMore.covercost.3462': ACTIVITY_GUIDE,
  'transaction.CTALink.learnMore.covercost.3463': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/RSA/',
  'transaction.CTALink.learnMore.pickGrant': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/ESOP/',
  'transaction.CTALink.learnMore.sellNow': 'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/PERF/',
  'transaction.CTALink.learnMore.exercisableGrants':
    'Learn More,true,1,/DRAVWebApp/awardedu.do#/awardtype/SAR/',
  'transaction.CTALink.finish.whatnext.gotoActivity':
    'Go to the Activity Page to Track Status,true,1,/DRAVWebApp/awardedu.do#/awardtype/RCA/',
  'transaction.CTALink.finish.whatnext.additionalLink1':
    'Additional Link,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
  'transaction.CTALink.finish.whatnext.additionalLink2':
    'Additional Link,true,1,/DRAVWebApp/awardedu.do#/awardtype/PCA/',
};
