/** Names that leave the page as analytics data, and the marks that the data collector reads. */
export const analyticsNames = {
  // Page names for data collection
  'data.collector.transactionType.real':
    '/TransactionWizard/userpreferenceview/transactiontype/Real/infoicon',
  'data.collector.transactionType.model':
    '/TransactionWizard/userpreferenceview/transaction type/Model/infoicon',
  'data.collector.transactionType.radio.real':
    '/TransactionWizard/UserPreference/TransactionType/RealTransaction',
  'data.collector.transactionType.radio.model':
    '/TransactionWizard/UserPreference/TransactionType/ModelTransaction',
  'data.collector.exerciseType.esop': '/TransactionWizard/userpreferenceview/esop/infoicon',
  'data.collector.exerciseType.stocksettledsar':
    '/TransactionWizard/userpreferenceview/stocksettledsar/infoicon',
  'data.collector.exerciseType.sellshares': '/TransactionWizard/userpreferenceview/sellshares/infoicon',
  'data.collector.exerciseType.transfershares':
    '/TransactionWizard/userpreferenceview/transfershares/infoicon',
  'data.collector.exerciseType.getcash': '/TransactionWizard/userpreferenceview/getcash/infoicon',
  'data.collector.exerciseType.cashsettledsar':
    '/TransactionWizard/userpreferenceview/cashsettledsar/infoicon',
  'data.collector.proceedType.value': '/TransactionWizard/DetailsView1/%{0}/infoicon',
  'data.collector.deliveryMethod.value': '/TransactionWizard/DetailsView1/%{0}/infoicon',
  'data.collector.close.transaction.prefix': '/TransactionWizard/',
  'data.collector.close.transaction.icon': "/TransactionWizard'x'closedout",
  'data.collector.close.transaction.button': '/Cancelbuttonclicked',
  'data.collector.preference.next.button': '/TransactionWizard/userpreferenceview/Nextclicked',
  'data.collector.details1.next.button': '/TransactionWizard/DetailsView1/Nextclicked',
  'data.collector.details2.next.button': '/TransactionWizard/DetailsView2/Nextclicked',
  'data.collector.review.placeorder.button.real': '/TransactionWizard/RealTransaction/ReviewView/PlaceOrder',
  'data.collector.review.placeorder.button.model':
    '/TransactionWizard/ModelTransaction/ReviewView/PlaceOrder',
  'data.collector.learnmore': '/learnmoreclicked',

  // Copies under common
  'common.analytics.componentName': 'zek transactions',
  'common.analytics.defaultFormMilestone': 'zek transactions questionnaire',
  'common.analytics.button.click': 'click on %{name} button',
  'common.analytics.link.click': 'click on %{name} link',
  'common.analytics.orderAgreement.agree': 'order agreement overlay button click - agree',
  'common.analytics.orderAgreement.disagree': 'order agreement overlay button click - disagree',
  'common.analytics.orderAgreement.close': 'order agreement overlay button click - close x',
  'common.analytics.modifySettings.close': 'close x',
  'common.analytics.close': 'close x',
  'common.analytics.fractionalShares': 'fractional shares overlay',
  'common.analytics.modifySettings.PREFERENCES': 'step one',
  'common.analytics.modifySettings.DETAILS_ONE': 'step two',
  'common.analytics.modifySettings.DETAILS_TWO': 'step three',
  'common.analytics.modifySettings':
    'modify settings overlay %{phaseLabel} button click - %{submitButtonLabel}',
} as const;
