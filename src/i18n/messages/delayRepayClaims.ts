import { Config } from '@/config/Config';

export const delayRepayClaimsMessages = {
  'drClaimsFilterScreen.title': 'Sort and filter claims',
  'drClaimsFilterScreen.sr.title': 'Sort and filter claims',
  'drClaimsFilterScreen.updateClaims': 'Update claims',
  'drClaimsFilterScreen.filter': 'Filter',
  'drClaimsFilterScreen.sort': 'Sort',
  'drClaimsFilterScreen.status.pending': 'Pending',
  'drClaimsFilterScreen.status.approved': 'Approved',
  'drClaimsFilterScreen.status.awaiting': 'Awaiting information',
  'drClaimsFilterScreen.status.rejected': 'Rejected',
  'drClaimsFilterScreen.claimType.delay_repay': 'Delay Repay',
  'drClaimsFilterScreen.claimType.auto_delay_repay': 'One Click Delay Repay',
  'drClaimsFilterScreen.sortBy.newest': 'Sort by date (newest first)',
  'drClaimsFilterScreen.sortBy.oldest': 'Sort by date (oldest first)',
  'drClaimsFilterScreen.sortBy.highest': 'Sort by claim value (highest first)',
  'drClaimsFilterScreen.sortBy.lowest': 'Sort by claim value (lowest first)',
  'drClaimsScreen.title': 'Delay Repay Claims',
  'drClaimsScreen.sr.title': 'Your Delay Repay claims',
  'drClaimsScreen.loginToView': 'To view your Delay Repay claims, you must be logged in',
  'drClaimsScreen.noClaims': 'You do not have any Delay Repay Claims',
  'drClaimsScreen.noResults':
    "Unfortunately, we couldn't find any claims that meet your search, please update your filter and try again",
  'drClaimsScreen.errorGetClaims':
    'Unfortunately there was a network error, please check your signal and try again',
  'drClaimsScreen.submitClaim': 'Submit and claim £{amount}',
  'drClaimsScreen.claimExpires': 'Claim expires in {days} day{days, plural, =1 {} other {s}}',
  'drClaimsScreen.claimRef': 'Claim ref. {id}',
  'drClaimsScreen.amountText': 'Amount £{amount}',
  'drClaimsScreen.delayLengthValue': '{value} minutes',
  'drClaimsScreen.repaymentMethod': 'Repayment method',
  'drClaimsScreen.repaymentMethod.submissionDetails':
    'You chose to be reimbursed by {reimbursementMethod}',
  'drClaimsScreen.repaymentMethod.submissionDetailsCharity':
    'You chose to donate your reimbursement to {charity} charity',
  'drClaimsScreen.repaymentMethod.bacs': 'bank transfer',
  'drClaimsScreen.repaymentMethod.e-vouchers': 'eVouchers',
  'drClaimsScreen.repaymentMethod.paypal': 'PayPal',
  'drClaimsScreen.repaymentMethod.credit/debit card': 'debit/credit card',
  'drClaimsScreen.repaymentMethod.amazon-incentives': 'Amazon account credit',
  'drClaimsScreen.repaymentMethod.cashable voucher': 'cashable voucher',
  'drClaimsScreen.repaymentMethod.cheque': 'cheque',
  'drClaimsScreen.repaymentMethod.rail-charity': 'charity donation',
  'drClaimsScreen.state.new': 'New',
  'drClaimsScreen.state.referred': 'Referred',
  'drClaimsScreen.state.pending': 'Pending',
  'drClaimsScreen.state.rejected': 'Rejected',
  'drClaimsScreen.state.approved': 'Approved',
  'drClaimsScreen.state.expired': 'Expired',
  'drClaimsScreen.reject': 'Reject claim',
  'drClaimsScreen.edit': 'Edit claim',
  'drClaimsScreen.rejectClaimConfirmation': 'Are you sure you want to reject this claim?',
  'drClaimsScreen.verifyClaimText':
    'In verifying this claim you agree to the full terms and conditions within the ',
  'drClaimsScreen.verifyClaimTextLink': "Passenger's Charter",
  'drClaimsScreen.verifyClaimTextLink.sr.hintDestination': "Passenger's Charter web page",
  'drClaimsScreen.sortAndFilter': 'Sort and filter claims',
  'drInformation.title': 'Delay Repay',
  'drInformation.sr.title': 'Delay Repay Information',
  'drInformation.whatIs.title': 'What is Delay Repay?',
  'drInformation.whatIs.description':
    'Delay Repay compensates you when your train gets you there late. Depending on the train operator, you can claim for delays of 15 minutes or more, and the longer the delay, the more you get back.',
  'drInformation.howToClaim.title': 'How to claim Delay Repay?',
  'drInformation.howToClaim.description':
    'Claim on the website of the train operator that you travelled with.',
  'drInformation.howToClaim.step1':
    'Step 1: Have proof of your ticket ready, such as a photo, a screenshot or your booking confirmation.',
  'drInformation.howToClaim.step2':
    'Step 2: Tell the train operator which train you planned to take and how late you arrived.',
  'drInformation.howToClaim.step3':
    'Step 3: Choose how you would like your compensation to be paid.',
  'drInformation.operators.title': 'Which train operators offer Delay Repay?',
  'drInformation.operators.description':
    'In the UK, the following train operators offer a Delay Repay scheme.',
  'drInformation.search.placeholder': 'Search for a train operator',
  'drInformation.toc.accessibility.label': 'Train operator {name}',
  'drInformation.faq.title': 'FAQs',
  'drInformation.faq.1.title': 'Can I get a refund for my ticket?',
  'drInformation.faq.1.content':
    'Yes. You can ask for a refund from your account, and we do not charge a fee for it.',
  'drInformation.faq.2.title': 'Which tickets can be refunded?',
  'drInformation.faq.2.content':
    '<p>Anytime, Off-peak and Super Off-peak tickets can be refunded.</p>Advance tickets can only be refunded when disruption stopped you from using them.',
  'drInformation.faq.3.title': 'Can I change my Advance ticket?',
  'drInformation.faq.3.content':
    'Yes. You can change it from your tickets, and we do not charge a fee for it.',
  'drInformation.faq.4.title': 'Can I get a refund for an Advance ticket?',
  'drInformation.faq.4.content':
    '<p>Advance tickets are generally not refundable, except when:</p><ul><li>your train was cancelled</li><li>you were advised not to travel</li><li>you abandoned your journey because of delays</li></ul>Otherwise you can change your ticket to another date or time free of charge.',
  'drInformation.faq.5.title': 'When can I get compensation for a delay?',
  'drInformation.faq.5.content':
    '<p>It depends on the train operator: some pay for delays from 15 minutes, others from 30 or 60 minutes. Please claim from the operator that caused your delay.</p><p>You cannot claim when:</p><ul><li>the disruption was planned and announced in advance</li><li>an emergency timetable was running, or your train had been taken out of the timetable by 10pm the day before</li></ul>',
  'drInformation.faq.6.title': 'Do you pay Delay Repay compensation?',
  'drInformation.faq.6.content': `<p>No, please send your claim to the train operator that you travelled with.</p><p>You can claim when:</p><ul><li>you arrived at the destination on your ticket at least 15 minutes late (30 minutes with some operators)</li><li>your ticket has not been refunded</li><li>you claim within 28 days of your journey</li></ul>The train operator can answer questions about your claim. For anything else, please contact us: <a href="${Config.contactUsFormUrl}">${Config.contactUsFormUrl}</a>`,
};
